namespace ZarnGame.Server;

/// <summary>
/// The name and its flag were once two requests. Whoever lost the link between them is asked for a name at every start, and a second name costs
/// diamonds that a new player doesn't have.
/// </summary>
internal sealed class MissingNameFlag : ServerService, ILoginHook
{
    public void OnLoggedIn(Account account)
    {
        var flag = GameDefinitions.Instance.FIRST_CHANGE_NAME_FLAG;
        if (!account.Player.IsFirstTimeToChangeName && !account.Data.HasFlag(flag)) account.Data.SetFlag(flag, "true");
    }
}
