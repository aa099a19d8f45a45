using Engine;

namespace ZarnGame.Client;

/// <summary>The page on which the player changes cards for the next ones of their entries, within a budget that all entries share.</summary>
[NeedsRect]
public class GetReward_ChangeCardFinalPanel : Component
{
    [Part] public GetReward_ChangeCard_ClickToChange changablePre = null!;
    [Part] public RectTransform populateCardPlace = null!;
    [Part] public LocalizationWithParam localizationText = null!;
    [Part] public SceneObject giveUpButton = null!;

    /// <summary>A small card has broken open; the argument is the new card.</summary>
    [NotCopied] public Action<SingleFinalRewardData>? breakFinishCallBack;

    /// <summary>A click has ended the change that was on show.</summary>
    [NotCopied] public Action? onclickWhenIsBreakingCallBack;

    /// <summary>The player leaves the page.</summary>
    [NotCopied] public Action? giveupButtonCallBack;

    [NotCopied] private readonly List<GetReward_ChangeCard_ClickToChange> cards = [];
    [NotCopied] private PlayerSeleteOrChangeForChest playerChoice = new();

    /// <summary>The card whose change is on show.</summary>
    [NotCopied] private GetReward_ChangeCard_ClickToChange? nowChangeObject;
    [NotCopied] private int maxChangeTime;

    [field: NotCopied]
    public int remainChangeTime { get; private set; }

    public IReadOnlyList<GetReward_ChangeCard_ClickToChange> Cards => cards;

    public void Init(ChestEssentialRewardData reward, PlayerSeleteOrChangeForChest playerChoice)
    {
        Object.Active = true;
        this.playerChoice = playerChoice;
        nowChangeObject = null;
        maxChangeTime = remainChangeTime = reward.ChangeBudget;
        populateCardPlace.RemoveAllChilds();
        cards.Clear();
        foreach (var entry in reward.chestRewardDBTable!.Values.Where(static entry => entry.rewardData!.TypeOfReward == IntermediateRewardType.changeableCard))
        {
            var small = SceneObject.Instantiate(changablePre.Object, populateCardPlace).GetComponent<GetReward_ChangeCard_ClickToChange>()!;
            small.Object.Active = true;
            small.singleCard = entry;
            small.callBackBreakFinish = () => ShowChange(small);
            small.card.OnClick = () => OnclickCardCallBack(small);
            small.card.Init(entry.RewardAt());
            cards.Add(small);
        }
        RevealSupport.Arrange(populateCardPlace, cards.ConvertAll(static small => small.card));
        Refresh();
    }

    /// <summary>A click beside the cards ends the change on show; with no change left it leaves the page.</summary>
    public void OnClick_RewardPanel()
    {
        if (nowChangeObject != null) EndChange(nowChangeObject);
        else if (remainChangeTime == 0) Onclick_GiveUp();
    }

    public void Onclick_GiveUp() => giveupButtonCallBack?.Invoke();

    private void OnclickCardCallBack(GetReward_ChangeCard_ClickToChange small)
    {
        if (nowChangeObject != null || remainChangeTime == 0)
        {
            OnClick_RewardPanel();
            return;
        }
        if (!small.HasNextCard) return;
        nowChangeObject = small;
        remainChangeTime = remainChangeTime - 1;
        playerChoice.changeData[small.singleCard.rewardData!.Key] = small.singleCard.CardIds()[++small.position];
        small.StartBreakAnim();
        Refresh();
    }

    private void ShowChange(GetReward_ChangeCard_ClickToChange small)
    {
        Object.Active = false;
        breakFinishCallBack?.Invoke(small.singleCard.RewardAt(small.position));
    }

    private void EndChange(GetReward_ChangeCard_ClickToChange small)
    {
        Object.Active = true;
        nowChangeObject = null;
        onclickWhenIsBreakingCallBack?.Invoke();
        small.BackFromBreak();
        Refresh();
    }

    private void Refresh()
    {
        localizationText.Init($"{remainChangeTime}", $"{maxChangeTime}");
        giveUpButton.Active = nowChangeObject == null;
        foreach (var small in cards) small.SetTrembling(remainChangeTime > 0 && small.HasNextCard);
    }
}
