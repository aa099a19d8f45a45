/*
 * Fills a popup with one knockout replay, its round, its finish time and a line of extra text.
 * SetData hands the entry to the panel, which OnComeback later renews, so it has to be called
 * before the popup is of use.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The replay of one finished match of the knockout bracket.</summary>
public class KO_OneReplayInfoPopup : UIPopupBase
{
    [Part] public Text txtTitle = null!;
    [Part] public NewSingleReplayPanel replayPanel = null!;
    [Part] public Text txtTime = null!;
    [Part] public Text txtAdditionalData = null!;

    /// <param name="extraText">Names the winner; may be empty.</param>
    public void SetData(KnockoutFightDBEntity fight, KnockoutForClientData knockout, SimpleBattleReplay replay, string extraText)
    {
        // KnockoutTitle returns an empty text if the season or its round can't be found; the
        // general knockout caption then takes its place.
        txtTitle.Content = NewReplayListPopup.KnockoutTitle(knockout, fight.tier) is { Length: > 0 } round ? round : ReplayTexts.Get("Replay_Knockout");
        replayPanel.SetData(replay, NewSingleReplayPanel.Watch, EReplayListType.Knockout);
        var time = StaticTimeStringConvertor.ToSimple_MonthToMinute(replay.recordBase.finishTime);
        txtTime.Content = string.Format(Localizer.GetLocalization("KOUICategory", "Replay_Time"), time);
        txtAdditionalData.Content = extraText;
    }

    public override void OnComeback() => replayPanel.Renew();

    public void OnClick_Confirm() => Screens.ClosePopupDirectly<KO_OneReplayInfoPopup>();
}
