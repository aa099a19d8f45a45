/*
 * Builds one row for each entry of WONDER_TYPES, in that order.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The rows that explain the wonders.</summary>
public sealed class WonderInfoScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        foreach (var (place, type) in GameDefinitions.Instance.WONDER_TYPES.Index())
        {
            var row = SceneObject.Instantiate(StaticDataGetter.LoadPrefab(nameof(SingleWonderInfoPanel))!, Canvas.Transform);
            // Rows go downwards in steps of 160: places 0, 1 and 2 get y = 160, 0 and -160.
            row.Transform.LocalPosition = new(0, 160 - 160 * place, 0);
            row.GetComponent<SingleWonderInfoPanel>()!.SetInfo(WonderExcelManager.Instance.GetDataByID($"{type}")!, power: 3);
        }
    }
}
