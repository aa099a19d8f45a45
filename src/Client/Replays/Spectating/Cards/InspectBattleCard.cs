using Engine;

namespace ZarnGame.Client;

/// <summary>A card in a running battle. Deck cards stay face down until their owner has played them once, so a spectator can't tell on them.</summary>
public class InspectBattleCard : SpectatorCard
{
    [Part] public SceneObject notSureCardBack = null!;

    public override void SetData(PlayerBase? player, AbstractZarnCardBase? card, EBattleCard1Type runtimeType, bool useSecretCardBack = false)
    {
        base.SetData(player, card, runtimeType);
        if (player is null || card is not { cardBaseExcel: { } row }) return;
        var isRevealed = !IsFromDeck || player.HasPlayedCardFromDeckIndex.Contains(row.id);
        notSureCardBack.Active = !isRevealed;
        face.Active = isRevealed;
        SetRaycastTarget(isRevealed);
    }
}
