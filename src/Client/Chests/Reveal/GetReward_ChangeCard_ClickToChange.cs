using Engine;

namespace ZarnGame.Client;

/// <summary>A small card of the change page. It trembles while it can be changed.</summary>
[NeedsRect]
public class GetReward_ChangeCard_ClickToChange : Component
{
    [Part] public GetReward_FinalSingle_Pre card = null!;
    [NotCopied] public SingleChestEssentialReward singleCard = null!;
    [NotCopied] public Action? callBackBreakFinish;

    /// <summary>The position of the shown card in the entry's list.</summary>
    [NotCopied] public int position;

    public bool HasNextCard => position < singleCard.CardIds().Count - 1;

    public void SetTrembling(bool trembles) => card.anim.SetTrigger(trembles ? "Tremble" : "StopTremble");

    public void StartBreakAnim() => card.anim.SetTrigger("Break");

    /// <summary>Clip event.</summary>
    public void BreakFinishCallBack() => callBackBreakFinish?.Invoke();

    public void BackFromBreak()
    {
        card.Init(singleCard.RewardAt(position));
        card.anim.SetTrigger("Back");
    }
}
