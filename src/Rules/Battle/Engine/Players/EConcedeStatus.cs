namespace ZarnGame;

public enum EConcedeStatus
{
    None = 0,
    /// <summary>Waits for the team-mates to agree.</summary>
    PrepareToConcede = 1,
    ConcedeConfirm = 2,
}
