namespace ZarnGame.Server;

/// <summary>The players who have the bracket open. They are told of every match, and a match's own players of theirs.</summary>
internal sealed class KnockoutAudience : ServerService, ILogoutHook
{
    private readonly SortedSet<string> viewers = new(StringComparer.Ordinal);

    public void Join(string playerKey) => viewers.Add(playerKey);

    public void Leave(string playerKey) => viewers.Remove(playerKey);

    public void OnLoggedOut(Account account) => Leave(account.Key);

    /// <param name="parent">The match that has got this one's winner.</param>
    public void Announce(KnockoutNotifyChangeEvent.EKnockoutNotifyType change, KnockoutFightDBEntity fight, KnockoutFightDBEntity? parent = null) =>
        Server.Send(viewers.Union(fight.GetPlayerKeys()), new KnockoutNotifyChangeEvent(change, fight.seasonKey, parent == null ? [fight] : [fight, parent]));
}
