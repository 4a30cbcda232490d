namespace Vornic;

/// <summary>A rule of the game was asked for something that isn't there.</summary>
public class BussinessException(int errorCode, string message = "") : Exception(message)
{
    public int m_ErrorCode = errorCode;
}
