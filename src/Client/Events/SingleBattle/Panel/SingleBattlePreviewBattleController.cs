namespace ZarnGame.Client;

/// <summary>The preview of an event's board in the <see cref="MapInfoPopup"/>.</summary>
public class SingleBattlePreviewBattleController : ArenaInfoBattleController
{
    public override EBattleConnectionType GetConnectionType() => EBattleConnectionType.SingleModePreview;
}
