/*
 * Explains one medal by its name, source, text, picture, duration and count. The caller opens the
 * popup and then calls SetData, which reads the local player's records for the case that no count
 * is given.
 */
using Engine;

namespace ZarnGame.Client;

public class MedalInfoPopup : UIPopupBase
{
    [Part] public Text txt_Title = null!;
    [Part] public Text txt_OwnCount = null!;
    [Part] public Text txt_Duration = null!;
    [Part] public Text txt_Comeform = null!;
    [Part] public Text txt_Desc = null!;
    [Part] public Image img_Icon = null!;

    /// <param name="count">-1 for how many the local player has ever won.</param>
    public void SetData(MedalExcelEntity medal, int count)
    {
        var own = Player.playerMedals.GetValueOrDefault(medal.MedalID) ?? [];
        MedalIcon.ShowPicture(img_Icon, medal);
        txt_Title.Content = medal.medalName;
        txt_Comeform.Content = medal.Resource;
        txt_Desc.Content = medal.medalIntro;
        // A count of 0 or more is shown as it is. For -1 the records are added up: counts of 2 and
        // 1 give 3, and no records give 0.
        txt_OwnCount.Content = $"{(count < 0 ? own.Sum(static record => record.Count) : count)}";
        txt_Duration.Content = medal.IsForever
            ? Localizer.GetLocalization("UIMedalRelated", "Forever")
            : TimeControl.GetTimeFormatShort(medal.Duration, showZero: false);
    }

    public void OnClick_Close() => Screens.ClosePopupDirectly<MedalInfoPopup>();
}
