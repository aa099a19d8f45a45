namespace ZarnGame.Server;

/// <summary>Gives every person a first layout at their first login; computer accounts have none.</summary>
public sealed class Homelands : ServerService, ILoginHook
{
    /// <summary>The flag of the tutorial step that gives the same; with it, that step is refused.</summary>
    private const string DefaultsFlag = "SetDefaultDecos";

    /// <summary>Reports the number of decorations to the achievements; call it after a player may have gained some.</summary>
    public void CountDecorations(Account account) => Get<MissionProgress>().Achieve(
        account, EMedalRuleType.HomelandRelated, account.Data.playerOwnedDecoData?.Values.Sum(static owned => owned.ownAmount) ?? 0);

    public static void GiveFirstLayout(Account account)
    {
        if (account.Data.playerDecoDeck is { Count: > 0 }) return;
        HomelandLayouts.GiveDefault(account.Data);
        account.Data.SetFlag(DefaultsFlag, "1");
    }

    public void OnLoggedIn(Account account) => GiveFirstLayout(account);
}
