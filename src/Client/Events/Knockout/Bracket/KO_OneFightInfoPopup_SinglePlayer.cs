/*
 * Fills one side of the match popup from the match and the season's data. The popup decides about
 * attendance and the direct-lose sign and passes them in; this component works out by itself
 * whether there is a player to show.
 */
using Engine;
using static ZarnGame.Client.KnockoutUI;

namespace ZarnGame.Client;

/// <summary>One side of a match: its player, or why it has none.</summary>
[NeedsRect]
public class KO_OneFightInfoPopup_SinglePlayer : Component
{
    [Part] private SceneObject objPlayerAttend = null!;
    [Part] private SceneObject objPlayerNotAttend = null!;
    [Part] private SceneObject objDirectLose = null!;
    [Part] private SceneObject objPlayerArea = null!;
    [Part] private Image imgProfile = null!;
    [Part] private Text txtPlayerName = null!;
    [Part] private Text txtPlayerUnion = null!;
    [Part] private SceneObject objNoPlayerArea = null!;
    [Part] private Text textNoPlayer = null!;

    public void SetData(KnockoutFightDBEntity fight, KnockoutForClientData data, bool isLeft, bool showDirectLose, bool showAttend)
    {
        var (key, status) = isLeft ? (fight.leftPlayerKey, fight.leftPlayerStatus) : (fight.rightPlayerKey, fight.rightPlayerStatus);
        // The key is looked up only if the side's status says it has a player, and the lookup can
        // still come back empty. The block below then shows the text for an empty side.
        var player = status == EKnockoutFightPlayerStatus.HasPlayer ? data.PlayerOf(key) : null;
        objDirectLose.Active = showDirectLose;
        objPlayerAttend.Active = showAttend;
        // The opposite of the attend sign, but independent of the direct-lose sign: when both
        // sides lose, neither attends and no direct lose is shown.
        objPlayerNotAttend.Active = !showAttend;
        objPlayerArea.Active = player is not null;
        objNoPlayerArea.Active = player is null;
        if (player is not null) ShowPlayer(player, imgProfile, txtPlayerName, txtPlayerUnion);
        else textNoPlayer.Content = TextOf(status == EKnockoutFightPlayerStatus.NotDetermined ? "Participate_NotDetermined" : "Participate_EmptyPlayer");
    }
}
