/*
 * An empty type without state or behaviour of its own.
 */
namespace Vornic;

public class PassResDropMgr { }
