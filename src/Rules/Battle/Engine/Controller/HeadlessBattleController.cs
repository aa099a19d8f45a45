namespace ZarnGame;

/// <summary>
/// A battle without a screen, which is its own authority: for tests, the AI and the local server. Questions go to the
/// players' executors at once.
/// </summary>
public class HeadlessBattleController : BattleController
{
    public override bool IS_SYNCING => false;

    public override EBattleConnectionType GetConnectionType() => EBattleConnectionType.Local;

    public override void InitHandler() => throw new NotImplementedException();
}
