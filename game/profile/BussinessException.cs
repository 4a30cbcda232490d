namespace Vornic;

/// <summary>Thrown when the game asks for something that the tables don't contain.</summary>
public class BussinessException(int errorCode, string message = "") : Exception(message)
{
    public int m_ErrorCode = errorCode;
}
