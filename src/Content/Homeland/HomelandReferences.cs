/*
 * Checks the pictures, sizes and piece counts of homeland decorations, then lays out the default
 * homeland on its grid. The first pass collects the decorations by id, and the last one needs them
 * to learn how many cells each default entry covers.
 */
namespace ZarnGame.Content;

internal sealed class HomelandReferences : IContentReferences
{
    private const string Facilities = "Sprite/HomeLand/Facilities/";

    public void Check(ReferenceChecker check)
    {
        Dictionary<string, HomeLandFacilityExcelEntity> decorations = [];
        check.Each<HomeLandFacilityExcelEntity>(deco =>
        {
            decorations[deco.DecoID] = deco;
            check.Row<HomeLandDecoTypeExcelEntity>($"{deco.DecoType}");
            check.Row<HomeLandDecoRarityExcelEntity>($"{deco.decoRarity}");
            check.Sprite(Facilities, deco.EntityImage);
            check.Sprite(Facilities + "Icon/", deco.UIImage);
            check.Require(deco is { Width: > 0, Height: > 0 }, "a decoration covers at least one cell");
            // Only backgrounds go on to the thumbnail and battle background, so checks for all
            // decorations belong above this line.
            if (deco.DecoType != EDecoType.Background) return;
            check.Sprite("Sprite/HomeLand/Thumbnail/", deco.PrefabName);
            check.Sprite("Sprite/BattleBG/", deco.MaterialName);
        });
        check.Each<HomeLandDecoTypeExcelEntity>(type => check.Sprite("Sprite/HomeLand/DecoType/", type.icon));
        check.Each<HomeLandDecoRarityExcelEntity>(rarity =>
        {
            check.Require(rarity.requirNum > 0, "a decoration takes at least one piece");
            check.Sprite(Facilities + "RarityIcon/", rarity.flagImg, rarity.frameImg, rarity.backgroundImg, rarity.gachaImg);
            check.Sprite(Facilities + "IconPiecesBack/", rarity.pieceBackImg1, rarity.pieceBackImg2);
        });

        // Cells claimed by default decorations so far, shared by all entries so that overlaps are
        // found across rows.
        HashSet<(int, int)> taken = [];
        check.Each<HomeLandDefaultDecoExcelEntity>(entry =>
        {
            check.Row<HomeLandFacilityExcelEntity>(entry.DecoID);
            // Backgrounds and floors claim no cells and may lie under other decorations. An
            // unknown id ends here too, since it has no size to lay out.
            if (decorations.GetValueOrDefault(entry.DecoID) is not { DecoType: not (EDecoType.Background or EDecoType.Floor) } deco) return;
            // The size depends on the way the decoration faces, so the footprint has to be taken
            // from the entry's direction and not from Width and Height alone.
            var size = deco.GetBuildingScale(entry.EFaceDir);
            // The order of the tests matters: a cell is claimed only once it is known to be inside
            // the grid and off the battle slots. Add returns false for a claimed cell, so of two
            // overlapping entries the later one is at fault. All stops at the first bad cell, but
            // cells claimed before it stay taken.
            check.Require(
                HomelandGrid.Footprint(entry.cornerPosX, entry.cornerPosY, (int)size.X, (int)size.Y)
                    .All(cell => HomelandGrid.IsInTotalRange(cell.X, cell.Y) && !HomelandGrid.IsInBattleSlot(cell.X, cell.Y) && taken.Add(cell)),
                "a default decoration stands on free cells beside the board");
        });
    }
}
