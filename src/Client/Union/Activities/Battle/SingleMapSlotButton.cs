/*
 * Fills the button for one shop slot of a boss stage and keeps the finished description until a
 * click asks for it. Init has to run first, because it stores the callback and the text that
 * OnClick passes on together with this button's Transform.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>One level of a boss stage's shops, with its price. A click explains it.</summary>
[NeedsRect]
public class SingleMapSlotButton : Component
{
    [Part] public Image image = null!;
    [Part] public Text manaNeededText = null!;
    [Part] public Text ingredientGotText = null!;

    [NotCopied] private Action<string, Transform>? onClickCallback;
    [NotCopied] private string description = "";

    public void Init(UnionBossFightExcelEntity stage, int level, Action<string, Transform> onClick)
    {
        // Without a slot for the level nothing is touched, so a reused button keeps its former
        // picture, texts and callback.
        if (stage.GetMapSlotExcelByLevel(level) is not { } slot) return;
        var (mana, units) = (stage.shopSlotRequireManaList[level], stage.shopSlotGainIngredient[level]);
        onClickCallback = onClick;
        image.Sprite = StaticDataGetter.LoadAsset<Sprite>("Sprite/Slot/", slot.iconName);
        manaNeededText.Content = $"{mana}";
        ingredientGotText.Content = Counts.Times(units);
        description = string.Format(slot.slotDesc, mana, units, ShoppingActComponentExcelManager.GetIngredientName(stage.ingredientType));
    }

    public void OnClick() => onClickCallback?.Invoke(description, Transform);
}
