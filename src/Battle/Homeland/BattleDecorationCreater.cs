/*
 * Keeps the placed decorations of a homeland in step: the views in decoDic, the floor tiles in
 * floorDic and the building ids in constructionDic. InitDecoObjects must run first, since it sets
 * the controller through which Roots finds the parents. Records enter through CreateDecoObject and
 * leave through DeleteExistDeco, and Mark then updates the cells. Taking up a building frees its
 * cells while its view and record stay, until ReshowAllDeco marks them again.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>Shows a homeland on a battle's stage, and knows which of its cells are taken.</summary>
public partial class BattleDecorationCreater
{
    /// <summary>
    /// Stands on the cells of the battle slots. Mark leaves it alone, so these cells can be neither
    /// taken nor freed.
    /// </summary>
    private const string UnderBoard = "Disable";

    /// <summary>The id of the building on each cell; empty for a free one.</summary>
    public readonly Dictionary<(int X, int Y), string> constructionDic =
        HomelandGrid.Cells.ToDictionary(static cell => cell, static cell => HomelandGrid.IsInBattleSlot(cell.X, cell.Y) ? UnderBoard : "");

    /// <summary>The placed floor tiles.</summary>
    public readonly Dictionary<(int X, int Y), BattleDecoration_Base> floorDic = [];

    /// <summary>
    /// The record behind each view. Floors are here as well as in floorDic.
    /// </summary>
    public readonly Dictionary<BattleDecoration_Base, PlayerUsingDecoDBEntity> decoDic = [];

    private ClientBattleControllerBase controller = null!;
    private bool useHalfClear;

    /// <summary>The decoration that is taken up to be moved.</summary>
    private PlayerUsingDecoDBEntity? rememberDecoData;

    public PlayerHomeLand homeLandData { get; private set; } = new();

    private BattlePrefab_CustomDecoration Roots => controller.transCustomDeco;

    /// <param name="halfClear">Buildings that hide a slot turn half transparent.</param>
    public void InitDecoObjects(ClientBattleControllerBase battle, PlayerHomeLand homeland, bool halfClear)
    {
        controller = battle;
        homeLandData = homeland;
        useHalfClear = halfClear;
        Roots.ClearAllObjects();
        CreateDecoObject([.. homeland.floors, .. homeland.terrains, .. homeland.facilities]);
    }

    public void CreateDecoObject(List<PlayerUsingDecoDBEntity> records)
    {
        foreach (var record in records)
        {
            // The check does work too: for a floor on an occupied cell it changes the existing
            // tile, so no second view is made.
            if (record.excel is not { } row || DetectDuplicateFloor(record)) continue;
            var view = Copy(row, row.Layer switch
            {
                EHomelandDecoLayer.Building => Roots.constructionDecoParant,
                EHomelandDecoLayer.Floor => Roots.tileDecoParant,
                _ => Roots.terrainDecoParant,
            });
            view.SetOneDecoData(record, useHalfClear);
            decoDic[view] = record;
            // Must precede the marking, because Mark asks PlacedFloorAt what to draw, and that
            // reads floorDic.
            if (row.Layer == EHomelandDecoLayer.Floor) floorDic[record.Corner] = view;
            AddSlotWithDecoType(record);
        }
    }

    public void AddHomelandData(List<PlayerUsingDecoDBEntity> records)
    {
        homeLandData.AbsorbFromPlayerUsingDeco(records);
        CreateDecoObject(records);
    }

    /// <summary>Stops at the first record that has no view.</summary>
    public void DeleteExistDeco(List<PlayerUsingDecoDBEntity> records)
    {
        foreach (var record in records)
        {
            // Compares key, corner and id, so another instance of the same record matches too.
            // Without a match the view is null.
            var (view, shown) = decoDic.FirstOrDefault(placed =>
                (placed.Value.playerUsingDecoKey, placed.Value.Corner, placed.Value.decoID) == (record.playerUsingDecoKey, record.Corner, record.decoID));
            if (view == null) return;
            EngineObject.Destroy(view.Object);
            decoDic.Remove(view);
            homeLandData.RemoveOneDeco(record);
            RemoveSlot(record);
            // Otherwise ReshowAllDeco would mark the cells of a deleted decoration as taken.
            if (shown == rememberDecoData) rememberDecoData = null;
        }
    }

    public PlayerUsingDecoDBEntity? FindDecoDB(BattleDecoration_Base view) => decoDic.GetValueOrDefault(view);

    /// <summary>Hides a placed decoration and frees its cells, until <see cref="ReshowAllDeco"/> or until it is deleted.</summary>
    public void TakeExistDeco(BattleDecoration_Base view)
    {
        if (FindDecoDB(view) is not { } record) return;
        view.SetToClear();
        RemoveSlot(rememberDecoData = record);
    }

    public void ReshowAllDeco()
    {
        ForceReshowDeco();
        if (rememberDecoData != null) AddSlotWithDecoType(rememberDecoData);
        rememberDecoData = null;
    }

    /// <summary>
    /// Also turns the colliders on again that SetToClear turned off. It marks no cells;
    /// ReshowAllDeco does that.
    /// </summary>
    public void ForceReshowDeco()
    {
        foreach (var view in decoDic.Keys) view.SetInitColor();
    }

    /// <summary>If the record is a floor and its cell has one already, that tile shows the record from now on.</summary>
    public bool DetectDuplicateFloor(PlayerUsingDecoDBEntity record)
    {
        if (record.excel?.Layer != EHomelandDecoLayer.Floor || !floorDic.TryGetValue(record.Corner, out var view)) return false;
        ChangeExistFloor(view, record);
        return true;
    }

    public void ChangeExistFloor(BattleDecoration_Base view, PlayerUsingDecoDBEntity record)
    {
        // Puts the new row into the view first, since the marking below redraws the cell from the
        // view's row.
        view.SetOneDecoData(record, halfClear: false);
        AddSlotWithDecoType(record);
    }

    public void AddSlotWithDecoType(PlayerUsingDecoDBEntity record) => Mark(record, record.decoID);

    public void RemoveSlot(PlayerUsingDecoDBEntity record)
    {
        // Removed before the marking, so that Mark finds no tile and leaves the cell bare.
        if (record.excel?.Layer == EHomelandDecoLayer.Floor) floorDic.Remove(record.Corner);
        Mark(record, "");
    }

    /// <summary>
    /// Looks at the placed records and at those from the server, and gives 0 if there are none.
    /// With keys 3 and 7 placed and 9 on the server it gives 9, and a preview takes 10.
    /// </summary>
    public int FindMaxDecoIndex() => decoDic.Values.Concat(ClientDataController.Instance.fromServerData.playerData.playerNowUsingDecos ?? [])
        .Aggregate(0, static (max, record) => Math.Max(max, record.playerUsingDecoKey));

    public int FindMaxTerrainLayerIndex() => homeLandData.terrains.Aggregate(0, static (max, record) => Math.Max(max, record.layerIndex));

    private static BattleDecoration_Base Copy(HomeLandFacilityExcelEntity row, Transform parent) =>
        SceneObject.Instantiate(StaticDataGetter.LoadBattleDecoPrefab(row.PrefabName), parent).GetComponent<BattleDecoration_Base>()!;

    /// <summary>
    /// Writes the id on the cells of a building, or redraws the cell of a floor. Other layers and
    /// records without a row change nothing.
    /// </summary>
    private void Mark(PlayerUsingDecoDBEntity record, string id)
    {
        if (record.excel?.Layer == EHomelandDecoLayer.Floor) Roots.floor.Show(record.Corner, PlacedFloorAt(record.Corner));
        if (record.excel is not { Layer: EHomelandDecoLayer.Building } row) return;
        // The footprint depends on the facing, so a record must be unmarked with the facing it was
        // marked with.
        var size = row.GetBuildingScale(record.faceDir);
        foreach (var cell in HomelandGrid.Footprint(record.Corner.X, record.Corner.Y, (int)size.X, (int)size.Y))
        {
            // A cell outside the grid is missing from the dictionary, reads as UnderBoard and is
            // skipped. A 2 by 3 building with one cell outside marks the other five.
            if (constructionDic.GetValueOrDefault(cell, UnderBoard) != UnderBoard) constructionDic[cell] = id;
        }
    }

    private HomeLandFacilityExcelEntity? PlacedFloorAt((int X, int Y) cell) => floorDic.TryGetValue(cell, out var tile) ? tile.excel : null;
}
