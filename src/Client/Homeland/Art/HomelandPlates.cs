namespace ZarnGame.Client;

internal static class HomelandPlates
{
    /// <summary>A thing of the board, scaled to fill an icon.</summary>
    [SpritePlate("decoration")]
    public static KitPiece Decoration(RecipeValues recipe) => new DecorationIconPiece(BoardThings.Get(recipe.Text("thing")).Name);

    /// <summary>One cell of a floor; with <c>sample=yes</c> a slab of four as an icon.</summary>
    [SpritePlate("floor")]
    public static KitPiece Floor(RecipeValues recipe)
    {
        recipe.Number(SpriteRecipe.FootKey, 0);
        var tile = new FloorTilePiece(recipe.Member<FloorPattern>("pattern"), recipe.Color("tint"));
        return recipe.Flag("sample") ? new FloorSamplePiece(tile) : tile;
    }

    /// <summary>The island of a homeland. It takes the colours and scenery of the plate "island".</summary>
    [SpritePlate("homeland")]
    public static KitPiece Homeland(RecipeValues recipe)
    {
        recipe.Number(SpriteRecipe.FootKey, 0);
        var (view, theme) = (recipe.Member<HomelandView>("view"), BoardPlates.ThemeOf(recipe));
        return view == HomelandView.Stage ? new HomelandIslandPiece(theme) : new HomelandIsletPiece(view == HomelandView.Icon ? 180 : 400, theme);
    }

    [SpritePlate("rarity")]
    public static KitPiece Rarity(RecipeValues recipe) => new RarityBackPiece(recipe.Color("tint"), recipe.Flag("rays"));

    private enum HomelandView
    {
        Stage,
        Thumbnail,
        Icon,
    }
}
