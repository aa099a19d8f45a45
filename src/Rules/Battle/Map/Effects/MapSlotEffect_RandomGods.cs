using ProtoBuf;

namespace ZarnGame;

/// <summary>A slot on which a random god appears at a turn's start.</summary>
[ProtoContract]
public class MapSlotEffect_RandomGods : MapSlotEffectBase
{
    public int godTurnCount = 1;

    public override bool IsCardUsableOnSlot() => false;

    public DisplayActionBase? GetRandomNPCDA(BattleModel model, MapSlotCoordinate coordinate, int turnCount, float randomValue) =>
        throw new NotImplementedException();
}
