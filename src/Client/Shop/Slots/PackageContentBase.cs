using Engine;

namespace ZarnGame.Client;

/// <summary>What a package shows in its window.</summary>
[NeedsRect]
public abstract class PackageContentBase : Component
{
    public abstract void Init(ShopSlotDBEntity slot);
}
