using Engine;

namespace ZarnGame.Client;

/// <summary>What the throw has won, with a bar that shows it arriving. The reward has been applied already.</summary>
[NeedsRect]
public class RewardMapInputPanel_GainRewardSubPanel : Component
{
    private const float BarDelay = 1;

    [Part] public SceneObject OKButton = null!;
    [Part] public RewardFace face = null!;
    [Part] public MovableProgressBar progressBar = null!;
    [Part] public Text amountText = null!;

    public void SetData(SingleFinalRewardData reward)
    {
        face.Show(reward);
        face.newCardTag.Active = false;
        amountText.Content = Counts.Times(reward.quantity);
        AudioManager.Instance.PlaySound(SoundEvent.ChestFinish);

        var account = Player.playerDBEntity!;
        switch (reward.rewardType)
        {
            case FinalRewardType.Money: RunBar(account.AccountMoney, reward.quantity, MovableProgressBar.NoTotal); break;
            case FinalRewardType.Diamond: RunBar(account.AccountDiamond, reward.quantity, MovableProgressBar.NoTotal); break;
            case FinalRewardType.SpecificCard: SetCardProgress(reward.intParam, reward.quantity); break;
            default:
                progressBar.Object.Active = false;
                OKButton.Active = true;
                break;
        }
    }

    private void SetCardProgress(int cardId, int quantity)
    {
        RevealSupport.RecordOf(cardId).GetProgressBarUseParams(out _, out var pieces, out var required);
        RunBar(pieces + GetRewardPanel.PiecesToCollect(cardId), quantity, required);
    }

    private void RunBar(int now, int gain, int total)
    {
        var before = Math.Max(0, now - gain);
        OKButton.Active = false;
        progressBar.InitWithoutStart(before, total, gain);
        StartRoutine(progressBar.StartMoving(before, now, total, () => OKButton.Active = true, BarDelay));
    }
}
