namespace Vornic.DataMgr;

/// <summary>What all managers of the profile have in common, whatever their record.</summary>
public abstract class DataMgr
{
    /// <summary>Reads the record, and begins a fresh one for a new player.</summary>
    public abstract void OnInit();

    /// <summary>Deletes the record and begins a fresh one.</summary>
    public abstract void ClearData();
}

/// <summary>Keeps one record of the player's progress in one file.</summary>
public abstract class BaseDataMgr<T> : DataMgr
    where T : class, new()
{
    string m_FilePath = "";
    public T m_Data = null!;

    protected void Init(string filePath)
    {
        m_FilePath = filePath;
        ReadData();
    }

    // A record in use stays when there is nothing to read.
    void ReadData()
    {
        try
        {
            m_Data = Saves.Read<T>(m_FilePath, Mend) ?? m_Data;
        }
        catch (StartException e) when (m_Data != null)
        {
            Log.Warn(e.Message);
        }
    }

    /// <summary>Makes a record that was just read fit the tables and the calendar. A sound one stays as it is.</summary>
    protected virtual void Mend(T record) { }

    public T GetData() => m_Data;

    public void SetData(T record)
    {
        m_Data = record;
        SaveData();
    }

    /// <summary>To be called after every change. The file is written at the end of the frame.</summary>
    public void SaveData() => Saves.Mark(m_FilePath, () => Json.Write(m_Data));

    protected void Set(ref int field, int value)
    {
        if (field == value)
            return;
        field = value;
        SaveData();
    }

    /// <summary>Saves also when the value is the same: a list may have changed inside.</summary>
    protected void Set<V>(ref V field, V value)
    {
        field = value;
        SaveData();
    }

    public override void ClearData()
    {
        Saves.Delete(m_FilePath);
        m_Data = null!;
        OnInit();
    }
}
