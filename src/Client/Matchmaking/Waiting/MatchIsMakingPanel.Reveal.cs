/*
 * Plays the panel's closing act once a match is found. SuccessMatching stops the timer and starts
 * two independent routines: Reveal halts the roulette and shows the rivals, while FadeOut darkens
 * the screen towards the battle's start. HideOpponents undoes both when the panel is shown again.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

// From the match to the battle's start.
public partial class MatchIsMakingPanel
{
    private const float FadeTime = 0.4f;

    /// <summary>Of 255. The rival can still be seen while the battle's first picture is made, which takes a moment.</summary>
    private const byte Darkest = 110;

    [Part] private Animator portrait_trans = null!;
    [Part] private MatchedOpponent infoPanel = null!;
    [Part] private Image fadeOutMask = null!;
    [NotCopied] private readonly List<MatchedOpponent> opponents = [];

    public void SuccessMatching(BattleSetting setting)
    {
        // Stops the timer in OnLateFrame, which could otherwise still cancel the match on reaching
        // the time limit.
        matching = false;
        timeText.Object.Active = false;
        DisableCancelMatchButton();
        AudioManager.Instance.PlaySound(TriggerEvent.SuccessMatchMaking);
        var ownKey = Player.playerDBEntity?.PlayerKey;
        var others = setting.playerInfoList.FindAll(player => player.playerAccountId != ownKey);
        // Reveal reads the first rival, so it must not start with an empty list. The fade runs
        // either way.
        if (others.Count > 0) runningCoroutines.Add(StartRoutine(Reveal(others, setting)));
        runningCoroutines.Add(StartRoutine(FadeOut()));
    }

    private IEnumerator Reveal(List<BattlePlayerInfo> others, BattleSetting setting)
    {
        ShowTitle(others.Count == 1 ? "Found" : "FoundMany");
        // With several rivals the roulette stops on the first one's hero. An unknown hero gives
        // null, and then the roulette ends at once.
        yield return spinnerPanel.SelectCharacter(BaseCardExcelManager.Instance.GetDataByID(others[0].playerDeck.CharacterCardId)?.imageName);
        spinnerPanel.Object.Active = false;
        portrait_trans.Object.Active = true;
        opponents.Fill(infoPanel, others, (view, player) => view.Show(player, setting));
        portrait_trans.SetTrigger("ShowSuccessMatch");
    }

    private IEnumerator FadeOut()
    {
        // The fade ends about when the wait time is over: with a wait of 3 seconds it would start
        // at 2.6.
        yield return Wait.Seconds(GameDefinitions.Instance.GET_INTO_BATTLE_WAIT_TIME - FadeTime);
        for (var time = 0f; time < FadeTime; time += Clock.FrameTime)
        {
            // Rises evenly from 0: after 0.1 of the 0.4 seconds the alpha is 110 * 0.1 / 0.4, cut
            // to 27.
            fadeOutMask.Color = fadeOutMask.Color.WithAlpha((byte)(Darkest * time / FadeTime));
            yield return null;
        }
        // The loop stops short of the full value, so the end is set here.
        fadeOutMask.Color = fadeOutMask.Color.WithAlpha(Darkest);
    }

    private void HideOpponents()
    {
        spinnerPanel.Object.Active = true;
        portrait_trans.Object.Active = false;
        fadeOutMask.Color = fadeOutMask.Color.WithAlpha(0);
    }
}
