namespace ZarnGame;

public partial class BattleModel
{
    /// <summary>A full copy, for a resumed battle or a preview.</summary>
    public BattleModel(BattleModel source, EBattleModelType modelType) => throw new NotImplementedException();

    /// <summary>The copy for look-aheads. Made very often: only what changes is copied, and by hand.</summary>
    public BattleModel CopyForAI() => throw new NotImplementedException();
}
