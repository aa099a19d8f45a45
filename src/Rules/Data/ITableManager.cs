namespace Morvia.Game.Entity;

/// <summary>A table's manager as the loader sees it, whatever its rows and keys are.</summary>
public interface ITableManager
{
    Type RowType { get; }
    Stream? DataStream { get; set; }
    bool IsInitialized { get; }
    int Count { get; }
    void Initialize(bool forceInit = false);

    /// <summary>From now on a change of the rows throws: the manager is shared through a <see cref="ZarnGame.TableSet"/>.</summary>
    void Freeze();
}
