namespace ZarnGame.Client;

/// <summary>The piece bar of a card that is offered: it fills only when the card is chosen.</summary>
public class GetReward_SelectSingle_Progress : GetReward_SingleFinal_Progress
{
    public override void FadeInFinish() { }

    public void ChooseFinish() => StartMoving();
}
