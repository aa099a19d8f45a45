/*
 * Gives the two hosts their lines and gestures through the show. The stage's clip events call the
 * talk phases, and the answer to the result request sets the winner flag that picks the closing
 * lines. SetData clears that flag, so the losing lines apply until an answer reports a winner.
 */
using Engine;

namespace ZarnGame.Client;

// What the two hosts say and do. The stage's clips call the phases.
public partial class LotteryStreamSubPanel
{
    [Part] public Text Txt_StreamL = null!;
    [Part] public Text Txt_StreamR = null!;
    [Part] public Animator Anim_LeftChar = null!;
    [Part] public Animator Anim_RightChar = null!;

    [NotCopied] private bool isThereWinner;

    private void SA_Talk_Phase1() => Perform("Start_1", "Idle", "Idle");

    /// <summary>
    /// Starts the first roll; after it, each landing ball starts the next.
    /// </summary>
    private void SA_Talk_Phase2()
    {
        Perform("Start_2", "Idle", "AtkGen");
        gachaSubPanel.Anim_StartRollAllBall();
    }

    private void SA_Talk_PhaseEnd_1()
    {
        if (isThereWinner) Perform("End_Win_1", "AtkGen", "AtkGen");
        else Perform("End_Lose_1", "Sad", "Dislike");
    }

    private void SA_Talk_PhaseEnd_2()
    {
        if (isThereWinner) Perform("End_Win_2", "Idle", "AtkGen");
        else Perform("End_Lose_2", "Idle", "Idle");
    }

    private void AnnounceResult(GetLotteryTicketResponse response)
    {
        // The answer comes later, when the page may be gone or the stage hidden.
        if (this == null || !Anim_Stream.IsActiveAndEnabled || !response.Result.IsGeneralSuccsess()) return;
        var winners = response.winnerCount?.FirstOrDefault() ?? 0;
        isThereWinner = winners > 0;
        if (isThereWinner)
        {
            Perform("Reward_Win_1", "Happy", "Happy");
            // Must follow Perform, which has just filled this line with the pool amount instead of
            // the number of winners.
            Txt_StreamR.Content = LotteryTexts.Of("SA_Talk_R_Reward_Win_1", winners);
        }
        else Perform("Reward_Lose_1", "Sad", "Dislike");
    }

    private void Perform(string lines, string leftGesture, string rightGesture)
    {
        Say(lines);
        Anim_LeftChar.SetTrigger(leftGesture);
        Anim_RightChar.SetTrigger(rightGesture);
    }

    private void Say(string lines)
    {
        Txt_StreamL.Content = LotteryTexts.Of($"SA_Talk_L_{lines}", currentLottery.TotalPoolAmount);
        Txt_StreamR.Content = LotteryTexts.Of($"SA_Talk_R_{lines}", currentLottery.TotalPoolAmount);
    }
}
