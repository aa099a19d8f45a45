/*
 * Shows one medal on a profile, on the wall or among those still to win. One Setdata overload
 * takes an owned record, the other only the medal's definition, and both use Show, which keeps
 * them for the click and starts loading the picture. OnClick passes the record's count to
 * MedalInfoPopup, or -1 without a record. ShowPicture is static because other screens load medal
 * pictures through it too.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A medal, owned or still to win. A click explains it.</summary>
[NeedsRect]
public class MedalIcon : Component
{
    [Part] public Text remainTimeTxt = null!;
    [Part] public Image iconSprite = null!;
    [Part] public Text medalNameTxt = null!;
    [Part] public Text medalCount = null!;
    [Part] public ButtonAnimationComponent button = null!;
    [NotCopied] private PlayerOwnedMedalDBEntity? db;
    [NotCopied] private MedalExcelEntity? excel;

    /// <summary>The image is hidden until the medal's picture has loaded.</summary>
    public static void ShowPicture(Image image, MedalExcelEntity medal)
    {
        image.Enabled = false;
        AsyncDataGetter.Load_Medal_Icon_WithAsync(medal.UIImage, picture =>
        {
            // Loading may end after the image is gone, or bring no picture. The image then stays
            // hidden.
            if (image != null && picture != null)
            {
                image.Sprite = picture;
                image.Enabled = true;
            }
        });
    }

    /// <summary>A medal that has run out is hidden, except in an introduction.</summary>
    public void SetData(PlayerOwnedMedalDBEntity medal, EPlayerMedalIconType iconType)
    {
        var remainTime = medal.EndTime - TimeControl.GetNowTime();
        var isTimed = medal.excel?.Duration != TimeSpan.Zero;
        var isIntro = iconType == EPlayerMedalIconType.InMedalIntro;
        // A Duration of zero means that EndTime is ignored. Any other medal needs time left, so
        // one that ends exactly now is already hidden, unless this is an introduction.
        Object.Active = medal.excel is not null && (isIntro || !isTimed || remainTime > TimeSpan.Zero);
        // A hidden icon returns before Show and keeps the medal it had.
        if (!Object.Active) return;
        Show(medal.excel!, medal, iconType);
        remainTimeTxt.Object.Active = isTimed && !isIntro;
        medalCount.Object.Active = medal.Count > 1 && !isIntro;
        remainTimeTxt.Content = isTimed && !isIntro ? QuestLook.Countdown(remainTime) : "";
        medalCount.Content = Counts.Times(medal.Count);
    }

    /// <summary>For a medal that the player doesn't own.</summary>
    public void SetData(MedalExcelEntity medal, EPlayerMedalIconType iconType)
    {
        // Only an introduction shows a medal that isn't owned; with any other type the icon is
        // filled but hidden.
        Object.Active = iconType == EPlayerMedalIconType.InMedalIntro;
        remainTimeTxt.Object.Active = false;
        medalCount.Object.Active = false;
        Show(medal, null, iconType);
    }

    public void OnClick()
    {
        if (excel is not null && Screens.PopupDirectly<MedalInfoPopup>() is { } popup) popup.SetData(excel, db?.Count ?? -1);
    }

    private void Show(MedalExcelEntity medal, PlayerOwnedMedalDBEntity? owned, EPlayerMedalIconType iconType)
    {
        excel = medal;
        db = owned;
        medalNameTxt.Content = medal.medalName;
        medalNameTxt.Object.Active = iconType is EPlayerMedalIconType.InAchivementPage or EPlayerMedalIconType.InMedalIntro;
        ShowPicture(iconSprite, medal);
        // The button takes clicks even for a medal that isn't owned, so that it can be explained;
        // only the second argument depends on ownership.
        button.SetInteractable(interactable: true, showInteractable: owned is not null);
    }
}

/// <summary>Where a <see cref="MedalIcon"/> is shown.</summary>
public enum EPlayerMedalIconType
{
    InPlayerInfo = 0,
    InOtherInfo = 1,
    InAchivementPage = 2,
    InMedalIntro = 3,
}
