using Engine;

namespace ZarnGame.Battle;

// What the editor shows before it is confirmed.
public partial class BattleDecorationCreater
{
    /// <summary>Painted tiles. They hide the placed ones, and have no views.</summary>
    private readonly Dictionary<(int X, int Y), HomeLandFacilityExcelEntity> fakeFloorDic = [];

    private BattleDecoration_Base? fakeDecoObject;

    /// <summary>Replaces the former preview. The caller places and turns the new one.</summary>
    public BattleDecoration_Base CreateOneFakeDeco(HomeLandFacilityExcelEntity row)
    {
        DeleteFakeDeco();
        var view = fakeDecoObject = Copy(row, Roots.fakeDecoParent);
        view.excel = row;
        view.buildingIndex = FindMaxDecoIndex() + 1;
        if (row.Layer == EHomelandDecoLayer.Terrain) view.layerIndex = FindMaxTerrainLayerIndex() + 1;
        view.SetFakeLayer(view.layerIndex);
        view.Object.SetLayerRecursively_Morvia((int)LayerIndex.HomelandPreview);
        return view;
    }

    public void DeleteFakeDeco()
    {
        if (fakeDecoObject != null) EngineObject.Destroy(fakeDecoObject.Object);
        fakeDecoObject = null;
    }

    /// <returns>False if the cell shows that floor already.</returns>
    public bool CreateOneFakeFloor(HomeLandFacilityExcelEntity row, (int X, int Y) cell)
    {
        if ((fakeFloorDic.GetValueOrDefault(cell) ?? PlacedFloorAt(cell)) == row) return false;
        fakeFloorDic[cell] = row;
        Roots.fakeFloor.Show(cell, row);
        return true;
    }

    public void FullFillFloor(HomeLandFacilityExcelEntity row)
    {
        foreach (var cell in HomelandGrid.Cells) CreateOneFakeFloor(row, cell);
    }

    public void DeleteOneFakeFloor((int X, int Y) cell)
    {
        if (fakeFloorDic.Remove(cell)) Roots.fakeFloor.Show(cell, null);
    }

    /// <summary>Brings back the placed floors.</summary>
    public void ClearFakeFloor()
    {
        foreach (var cell in fakeFloorDic.Keys.ToList()) DeleteOneFakeFloor(cell);
    }
}
