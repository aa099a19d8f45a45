namespace ZarnGame.Client;

/// <summary>What the editor's lists call slot effects: what players read, and the name by which plans know the effect.</summary>
internal static class SlotEffectLabels
{
    public static string Of(MapSlotEffectBase effect)
    {
        var name = Localizer.GetLocalization("MapSlotName", effect.GetType().Name);
        return $"{name} ({MapSlotEffectGetter.NameOf(effect)})";
    }

    /// <summary>A new effect by its label.</summary>
    public static MapSlotEffectBase Create(string label) =>
        MapSlotEffectGetter.Instance.mapTypeEffectsTable.Values.First(effect => Of(effect) == label).Clone();
}
