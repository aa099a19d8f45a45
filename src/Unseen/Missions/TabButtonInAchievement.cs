/*
 * Hands itself to the callback on a click, so one handler can serve several tabs, and lets its
 * owner switch the hint and change what it shows.
 */
using Engine;

namespace ZarnGame.Unseen;

/// <summary>A moving tab with a red hint, for a page of the achievements.</summary>
public class TabButtonInAchievement : TabButtonInCardDeck
{
    public EAchievementSubType achievementSubType = EAchievementSubType.AchievementList;
    public SceneObject? redHint;
    public Image? hintImage;
    public Text? textInHintImage;
    [NotCopied] private Action<TabButtonInAchievement>? onClickCallback;

    public void Init(Action<TabButtonInAchievement> onClick) => onClickCallback = onClick;

    public void OnClick_Achievement() => onClickCallback?.Invoke(this);

    public void UpdateRedHint(bool isShow, Sprite? picture, string? text)
    {
        if (redHint == null) return;
        redHint.Active = isShow;
        // A null picture or an empty text keeps the earlier one, so a caller can switch the hint
        // without repeating them.
        if (hintImage != null && picture != null) hintImage.Sprite = picture;
        if (textInHintImage != null && !string.IsNullOrEmpty(text)) textInHintImage.Content = text;
    }
}
