/*
 * Shows one match of two other players, with a countdown to its start and a button for watching
 * it. SetData must run before the panel is of use: it stores the fight and the room setting, which
 * OnClick_Watch sends on and OnFrameWhileShown reads in each frame. The same frame step leaves the
 * panel once the held data no longer lists the fight as one that can be performed.
 */
using Engine;
using static ZarnGame.Client.KnockoutUI;

namespace ZarnGame.Client;

/// <summary>The way into a running match of two other players.</summary>
public class Knockout_WatchPanel : KnockoutPanel
{
    [Part] private KO_Watch_SinglePlayer leftPlayer = null!;
    [Part] private KO_Watch_SinglePlayer rightPlayer = null!;
    [Part] private Text txtMiddleTime = null!;

    [NotCopied] private ZezBattleRoomSetting? roomSetting;
    [NotCopied] private KnockoutFightDBEntity fight = new();

    public void SetData(KnockoutFightDBEntity fight, KnockoutForClientData data, TryEnterKnockoutBattleResponse response)
    {
        this.fight = fight;
        roomSetting = response.roomSetting;
        topArea.SetAllTitles(TextOf("FullTitle"), data.TitleOf(fight));
        topArea.SetButtons(hasEnded: false);
        leftPlayer.SetData(fight, data, isLeft: true);
        rightPlayer.SetData(fight, data, isLeft: false);
    }

    public void OnClick_Watch() => new EnterInspectRoomRequestHandler(roomSetting, fight.leftPlayerKey).Send();

    protected override void OnFrameWhileShown()
    {
        // Without a room setting the start counts as the default, earliest time, so the remainder
        // is negative and the text for a running fight appears.
        var left = (roomSetting?.battleStartTime ?? default) - Now;
        txtMiddleTime.Content = left > TimeSpan.Zero ? TextOf("Watch_StartsIn", TimeStringConvertor.TimeSpanToFormat_mm_ss(left)) : TextOf("Fighting");

        // Whoever has watched to the end comes back here, where there is nothing left to see.
        if (Held?.getFight(fight.tier, fight.gameIndex) is not { status: EKnockoutGameStatus.CanBePerform }) OnClick_PrevPage();
    }
}
