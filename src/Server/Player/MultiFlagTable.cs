namespace ZarnGame.Server;

/// <summary>Flags that a player can set more than once: one row for each time.</summary>
public sealed class MultiFlagTable : RecordTable<int, PlayerMultiFlagDBEntity>
{
    public MultiFlagTable() : base("multi_flags") => Index("player", static flag => flag.playerKey);
}
