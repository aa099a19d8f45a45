namespace Morvia.Game.Entity;

/// <summary>A table's manager as the loader sees it, whatever its rows and keys are.</summary>
public interface ITableManager
{
    Type RowType { get; }
    Stream? DataStream { get; set; }
    bool IsInitialized { get; }
    int Count { get; }
    void Initialize(bool forceInit = false);
}
