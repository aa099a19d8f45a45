using System.Numerics;
using Engine;

namespace ZarnGame.Unseen;

/// <summary>Tilts an item's picture by an angle that depends on its kind.</summary>
public class RotationDataStorer : Component
{
    public float ChestRotation;
    public float CardItemRotation;
    public float OtherItemRotation;

    public void SetRotation(EShopItemType type) => Transform.LocalEulerAngles = new Vector3(0, 0, type switch
    {
        EShopItemType.Money or EShopItemType.Diamond => OtherItemRotation,
        EShopItemType.Chest => ChestRotation,
        EShopItemType.Card => CardItemRotation,
        _ => 0,
    });
}
