/*
 * Lays out the small deck views on one canvas, filled from a new account's first normal deck, and
 * opens a wonder's popup as a step of its own. Place creates each view from its prefab, and the
 * caller then fills it with data.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The small views of a deck that other screens are built from, and a new player's locked deck.</summary>
public sealed class DeckPreviewPartsScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.New);
        var player = Player;
        var deck = player.GetFirstDeckByType(EDeckType.Normal);
        var card = player.playerCard![deck.GetCardsList()[0].CardId];
        var wonder = WonderExcelManager.Instance.GetDataByID($"{EWonderType.MissileBase}")!;

        Place<DeckPreview_Character>(-450, 220).SetData(player.playerCard[deck.CharacterCardId]);
        // The three looks of a card place, from left to right: valid, marked as invalid, and
        // empty.
        Place<DeckPreview_Card>(-150, 220).SetData(card);
        Place<DeckPreview_Card>(150, 220).SetData(card, valid: false);
        Place<DeckPreview_Card>(450, 220).SetData(null);
        Place<DeckPanelPre>(-270, -220).Set(deck, null);
        Place<WonderSkinSelector>(180, -220).SetData(wonder);
        Place<DeckPreview_Attribute>(450, -180).SetAttr("Life", "5000");
        Place<CustomSliderLikeSwitch>(450, -270).ResetUIAndParam(setToLeft: false);
        Step("wonder", () => Manager.PopupDirectly<WonderInfoPanel>()!.Init(wonder));
    }

    /// <summary>
    /// The type's name is also the prefab's name, so renaming a component class without its prefab
    /// breaks the loading here.
    /// </summary>
    private T Place<T>(float x, float y) where T : Component
    {
        var part = SceneObject.Instantiate(StaticDataGetter.LoadPrefab(typeof(T).Name)!, Canvas.Transform);
        part.Transform.LocalPosition = new(x, y, 0);
        return part.GetComponent<T>()!;
    }
}
