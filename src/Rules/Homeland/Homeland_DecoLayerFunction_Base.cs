namespace ZarnGame;

/// <summary>What a player must own to use a decoration of one layer.</summary>
public abstract class Homeland_DecoLayerFunction_Base
{
    /// <summary>One copy is enough: only the editor counts the stock.</summary>
    public virtual bool CheckOwnCount(string decoID, PlayerData playerData) => playerData.GetDecoAllCount(decoID) > 0;
}

public sealed class Homeland_DecoLayerFunction_Building : Homeland_DecoLayerFunction_Base;

public sealed class Homeland_DecoLayerFunction_Terrain : Homeland_DecoLayerFunction_Base;

public sealed class Homeland_DecoLayerFunction_Floor : Homeland_DecoLayerFunction_Base
{
    public override bool CheckOwnCount(string decoID, PlayerData playerData) => playerData.playerOwnedDecoData?.ContainsKey(decoID) == true;
}
