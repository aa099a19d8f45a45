namespace ZarnGame.Server;

/// <summary>
/// Adds one feature's items to the conclusion of every account in a battle, computer accounts included. <see cref="ApplyBattleConclusionGOP"/>
/// applies the items on the server and on the client, so a step itself changes only what the client has no copy of.
/// </summary>
public abstract class ConclusionStep : ServerService
{
    public abstract void AddTo(Conclusion conclusion);
}
