/*
 * Plays a list of emojis on a single view. Present hands the list to Init before it opens the
 * popup, and PlayAnim starts when the popup calls back. From then on, each end of an animation
 * advances the index and starts the next one.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Presents emojis that the player has just gained, one after another.</summary>
public class EmojiAnimPopup : UIPopupBase
{
    [Part] public SingleEmojiObject emojiObject = null!;

    [NotCopied] private List<string> emojiId = [];
    [NotCopied] private int nextPlayIndex;

    public static void Present(List<string> emojiIds)
    {
        var popup = Screens.GetPopup<EmojiAnimPopup>();
        popup.Init(emojiIds);
        Screens.PopupDirectly<EmojiAnimPopup>(popup.PlayAnim);
    }

    public void Init(List<string> ids)
    {
        emojiId = ids;
        nextPlayIndex = 0;
        emojiObject.InitialAtWait(0, ids.FirstOrDefault() ?? "", isHas: true);
        emojiObject.SetOnAnimEndCallback(OnAnimEnd);
    }

    public void PlayAnim()
    {
        // After the last emoji, or with an empty list, nothing starts and the popup stays until
        // CloseAnimPopup.
        if (nextPlayIndex < emojiId.Count) emojiObject.InitialAtChat(emojiId[nextPlayIndex]);
    }

    public void OnAnimEnd()
    {
        nextPlayIndex++;
        PlayAnim();
    }

    public void CloseAnimPopup() => Screens.ClosePopupDirectly<EmojiAnimPopup>();
}
