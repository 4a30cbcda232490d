/*
 * Declares an empty class, without state or behaviour of its own.
 */
namespace Vornic;

public class PropMgr { }
