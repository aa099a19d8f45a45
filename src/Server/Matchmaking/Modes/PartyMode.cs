namespace ZarnGame;

/// <summary>The rated free-for-all of the party event.</summary>
public sealed class PartyMode() : FourPlayerMode(EGameMode.MultiPlayer_FFA_Connect)
{
    public override EBattleConclusionParam? RatingFlag => EBattleConclusionParam.ELO_Multi_FFA;
}
