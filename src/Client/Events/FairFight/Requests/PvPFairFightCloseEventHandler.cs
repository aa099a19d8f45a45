namespace ZarnGame.Client;

/// <summary>The opening hours have ended while the player was searching.</summary>
public sealed class PvPFairFightCloseEventHandler : TemplateEventHandler<PvPFairFightCloseEvent>
{
    protected override void Handle(PvPFairFightCloseEvent incomeEvent) =>
        MatchSearch.End(static () => Screens.ShowErrorMessage(GameOPResultCode.PvPFairFight_EventClose, 1.5f));
}
