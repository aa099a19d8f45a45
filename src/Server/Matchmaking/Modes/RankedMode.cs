namespace ZarnGame;

/// <summary>The duel for the standard ladder.</summary>
public sealed class RankedMode() : BattleMode(EGameMode.PvP)
{
    public override EBattleConclusionParam? RatingFlag => EBattleConclusionParam.ELO_Normal;
}
