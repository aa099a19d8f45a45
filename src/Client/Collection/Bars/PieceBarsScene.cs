/*
 * Builds a scene of sample cards, bars, an attribute row and rule icons. BuildScreens makes each
 * widget from a template and gives it a starting state; the "gain" step then moves the three bars,
 * and the "growth" step opens the growth tooltip at the rule icons.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A card of the collection, the piece bars and the attribute widgets.</summary>
public sealed class PieceBarsScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        Make<PieceImage>("Paper", 0, 0).Rect.Size = new(1700, 900);
        foreach (var (index, (id, level, pieces)) in new[] { (1, 2, 3), (4, 3, 40), (9, 15, 0) }.Index())
        {
            var card = new NewCardController(new CardDBEntity { CardID = id, CardLevel = level, CardPiece = pieces });
            Make<CardInfoDisplayInDeckPanel>(-640 + 290 * index, 200).SetUpValueAndProgressBar(card).Forget();
        }
        var (moving, hero, amount) = (Make<MovableProgressBar>(460, 330), Make<MovableProgressBarForSimpleChar>(460, 210), Make<MovableProgressBar>(460, 90));
        moving.InitWithoutStart(8, 10, 4);
        hero.InitWithoutStart(4, 10, 3);
        amount.InitWithoutStart(120, MovableProgressBar.NoTotal, 80);

        var row = Make<SingleAttributePanel>(-600, -160);
        row.SetAttribute(new CardAttributeText("Damage", "560"), 0, showInfoButton: true);
        // Has to follow SetAttribute, which clears the gain.
        row.SetLevelUpAttribute(35);
        var rules = Make<IconPanel>(0, -160);
        rules.SetIcon(BaseCardExcelManager.Instance.GetDataByID(1)!);
        Make<SingleSoulResourceButton>(600, -160).UpdateSoul();

        Step("gain", () =>
        {
            // The starts repeat the counts given to InitWithoutStart, so the bars don't jump, and
            // the ends add the increases: 8 + 4 = 12, 4 + 3 = 7, 120 + 80 = 200. The first bar
            // passes its total of 10, and the second stays short of it.
            moving.StartRoutine(moving.StartMoving(8, 12, 10));
            hero.StartRoutine(hero.StartMoving(4, 7, 10));
            amount.StartRoutine(amount.StartMoving(120, 200, MovableProgressBar.NoTotal));
        });
        Step("growth", () => Manager.ShowBar<GrowthLimitDescriptionBar>().Init(rules.iconInfo, arenaToShow: 3, showDetail: true));
    }

    /// <summary>
    /// Relies on the template having the same name as the component type.
    /// </summary>
    private T Make<T>(float x, float y) where T : Component => Make<T>(typeof(T).Name, x, y);

    private T Make<T>(string template, float x, float y) where T : Component
    {
        var made = StaticDataGetter.Templates.Instantiate(template, Manager.panelParentTrans)!;
        made.Rect.AnchoredPosition = new(x, y);
        return made.GetComponent<T>()!;
    }
}
