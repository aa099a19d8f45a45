/*
 * Gives the final two areas, the usual match box and a larger one for the champion. SetPlayer
 * swaps them by whether there is a participant, and the base's SetMatch passes null until there is
 * a winner.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The final. Once it is won, the champion's portrait takes the place of its box.</summary>
public class KO_SingleScheduleObject_Middle : KO_SingleScheduleObject
{
    [Part] private SceneObject areaPlayer = null!;
    [Part] private Image imgMiddlePlayer = null!;
    [Part] private Text txtMiddlePlayer = null!;

    protected override string WaitingSign => "Trophy";

    private SceneObject areaMatch => imgPlayer.Object;

    /// <summary>
    /// Follows the visible area, so the player's own mark and the click menu attach to the
    /// champion's portrait once it is shown.
    /// </summary>
    public override RectTransform GetPlayerRectTransform() => areaPlayer.Active ? areaPlayer.Rect : base.GetPlayerRectTransform();

    public override void SetPlayer(KnockoutParticipateDBEntity? participant, bool closeShining)
    {
        base.SetPlayer(participant, closeShining);
        areaMatch.Active = participant is null;
        areaPlayer.Active = participant is not null;
        if (participant?.smallData is { } champion) KnockoutUI.ShowPlayer(champion, imgMiddlePlayer, txtMiddlePlayer);
    }

    public override void SetPlayerAsLastSibling()
    {
        base.SetPlayerAsLastSibling();
        // Raised after the box, so that the champion also stays above the lines.
        areaPlayer.Transform.SetAsLastSibling();
    }
}
