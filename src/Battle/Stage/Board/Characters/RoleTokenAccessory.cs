/*
 * Loads a portrait by card id and model id and puts it on the sprite renderer.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>A small portrait that shows who sits in a vehicle.</summary>
public class RoleTokenAccessory : Component
{
    [Part] public SpriteRenderer roleToken = null!;
    public Vector3 distanceToHeadPos;

    public void SetRoleToken(int cardId, string charModelId)
    {
        try
        {
            roleToken.Sprite = StaticDataGetter.LoadRoleToken(cardId, charModelId);
        }
        catch (Exception fault)
        {
            // A failed load ends here: the sprite keeps its former picture and the caller isn't
            // told.
            Log.Warning($"No small portrait for {cardId} {charModelId}: {fault.Message}");
        }
    }
}
