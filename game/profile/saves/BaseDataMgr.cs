namespace Vornic.DataMgr;

/// <summary>What all managers of saved data have in common, whatever the type of their data.</summary>
public abstract class DataMgr
{
    /// <summary>Reads the manager's saved data, or creates them for a new player.</summary>
    public abstract void OnInit();

    /// <summary>Deletes the manager's saved data and creates new ones.</summary>
    public abstract void ClearData();
}

/// <summary>A manager of saved data. It has one object of type T, saved in one file.</summary>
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

    // Data in memory are kept if the file is missing or can't be read.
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

    /// <summary>Corrects impossible values in data that were just read, for example ids that the tables don't contain any more.</summary>
    protected virtual void Mend(T record) { }

    public T GetData() => m_Data;

    public void SetData(T record)
    {
        m_Data = record;
        SaveData();
    }

    /// <summary>Has the file written at the end of the frame. To be called after every change.</summary>
    public void SaveData() => Saves.Mark(m_FilePath, () => Json.Write(m_Data));

    protected void Set(ref int field, int value)
    {
        if (field == value)
            return;
        field = value;
        SaveData();
    }

    /// <summary>Sets a saved field and saves, even if the value is the same: a list's content may have changed.</summary>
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
