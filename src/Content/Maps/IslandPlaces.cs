namespace ZarnGame.Content;

/// <summary>Puts the islands under their boards, for every arena setting that doesn't say where its island stands.</summary>
internal static class IslandPlaces
{
    public static void Fill(ContentSource source)
    {
        if (!source.Tables.TryGetValue(nameof(ArenaSettingExcelEntity), out var table)) return;
        foreach (var setting in table.Rows.Cast<ArenaSettingExcelEntity>())
        {
            if (setting is not { adjustMapPosX: 0, adjustMapPosY: 0 } || !source.Maps.TryGetValue(setting.mapFileName, out var map)) continue;

            // On the line from the camera through the middle of the board.
            var middle = CameraData.MiddleOf(map.xSize, map.ySize);
            var view = map.cameraData.Direction;
            var place = middle + view * ((ArenaSettingExcelEntity.IslandDepth - middle.Z) / view.Z);

            // Sine and cosine differ in their last bits between machines, and a table's file must not.
            setting.adjustMapPosX = MathF.Round(place.X, 2);
            setting.adjustMapPosY = MathF.Round(place.Y, 2);
        }
    }
}
