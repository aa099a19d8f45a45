namespace ZarnGame;

/// <summary>A slot that gives mana to whoever stops there.</summary>
public abstract class MapSlotEffect_AddManaBase(int mana) : MapSlotEffectBase
{
    readonly int m_mana = mana;
}
