namespace ZarnGame.Client;

/// <summary>Implemented by the <see cref="LobbyFeature"/> of unions.</summary>
public interface IUnionInvitations
{
    /// <summary>Sends the join request as an invited player.</summary>
    /// <param name="onDone">Called exactly once, also if nothing was sent; with true if the player has joined.</param>
    void Join(int unionKey, string inviterKey, Action<bool> onDone);
}
