namespace ZarnGame.Server;

/// <summary>The players who have the bracket open. They are told of every match, and everybody else of their own and its rival.</summary>
internal sealed class KnockoutAudience : ServerService, ILogoutHook
{
    private readonly SortedSet<string> viewers = new(StringComparer.Ordinal);

    public void Join(string playerKey) => viewers.Add(playerKey);

    public void Leave(string playerKey) => viewers.Remove(playerKey);

    public void OnLoggedOut(Account account) => Leave(account.Key);

    /// <param name="parent">The match that has got this one's winner.</param>
    public void Announce(KnockoutNotifyChangeEvent.EKnockoutNotifyType change, KnockoutFightDBEntity fight, KnockoutFightDBEntity? parent = null)
    {
        List<KnockoutFightDBEntity> changed = parent == null ? [fight] : [fight, parent];
        Server.Send(viewers.Union(changed.SelectMany(static match => match.GetPlayerKeys())), new KnockoutNotifyChangeEvent(change, fight.seasonKey, changed));
    }
}
