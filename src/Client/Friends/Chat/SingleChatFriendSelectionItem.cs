/*
 * Fills a row with a friend's portrait, name and new-message mark, and switches the chat to that
 * friend on a click.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A friend in the chat's list.</summary>
[NeedsRect]
public class SingleChatFriendSelectionItem : Component
{
    [Part] private Image portrait = null!;
    [Part] private Text nameText = null!;
    [Part] private SceneObject currentMark = null!;
    [Part] private SceneObject redHint = null!;

    [NotCopied] private SmallPlayerData thisFriend = null!;

    public void Init(SmallPlayerData friend, bool isCurrent)
    {
        // A friend without details gets the defaults of an empty object, so the row can still be
        // drawn.
        var tiny = (thisFriend = friend).tinyData ?? new();
        portrait.ShowPortrait(tiny.portraitID);
        nameText.Content = tiny.playerName;
        currentMark.Active = isCurrent;
        // The current friend's messages are on screen, so the mark stays off there even before it
        // has been cleared.
        redHint.Active = tiny.haveNewMessage && !isCurrent;
    }

    public void Onclick_Btn() => PrivateChatPanel.Open(thisFriend);
}
