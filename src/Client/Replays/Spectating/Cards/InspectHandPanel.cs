using System.Numerics;

namespace ZarnGame.Client;

/// <summary>The cards that the player has brought into the battle, each kind once. Their hand stays secret.</summary>
public class InspectHandPanel : SpectatorHandPanel
{
    public override Vector3 PlaceOf(AbstractZarnCardBase played) =>
        currentCards.FirstOrDefault(widget => widget.card?.cardBaseExcel == played.cardBaseExcel) is { } from ? from.Transform.Position : base.PlaceOf(played);

    protected override List<AbstractZarnCardBase> CardsOf(PlayerBase player) =>
        [.. player.cardControl.originCardList.DistinctBy(static card => card.cardBaseExcel)];
}
