/*
 * Holds what the row of a member's fight displays and the helpers that a subclass calls while it
 * fills the row; what a click on the deck or the replay does is left to the subclass.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A row for one fight of a union's member.</summary>
[NeedsRect]
public abstract class SingleGuildMemberReplayPre_Base : Component
{
    [Part] public Text playerName = null!;
    [Part] public Text unionTitle = null!;
    [Part] public Image portrait = null!;
    [Part] public SceneObject myBackground = null!;
    [Part] public SceneObject otherBackground = null!;
    [Part] public Text timeText = null!;

    public abstract void OnClickViewDeck();

    public abstract void OnClickReplay();

    public void SetIsMe(bool isMe)
    {
        myBackground.Active = isMe;
        otherBackground.Active = !isMe;
    }

    public void SetTimeText(DateTime finishTime) => timeText.Content = ReplayTexts.AgeOf(finishTime);
}
