/*
 * Loads both faces at zooms 1 to 4 and checks, letter by letter, that a glyph has a width to
 * advance, some dark ink and a place within its line.
 */
using Xunit;

namespace Vardeen.Desktop.Tests;

public class FacesTests
{
    private const string Letters = "aăâbcdđeêghiklmnoôơpqrstuưvxyáàảãạắằẳẵặấầẩẫậéèẻẽẹếềểễệíìỉĩịóòỏõọốồổỗộớờởỡợúùủũụứừửữựýỳỷỹỵ";

    public FacesTests() => Machine.files = new DesktopFiles(Path.Combine(AppContext.BaseDirectory, "assets"), Path.GetTempPath());

    [Theory]
    [InlineData("big")]
    [InlineData("mini")]
    public void EveryVietnameseLetterHasAShapeAndFitsItsLine(string name)
    {
        foreach (var zoom in new[] { 1, 2, 3, 4 })
        {
            var face = new DesktopFaces().load(name, 12 * zoom)!;
            foreach (var c in Letters + Letters.ToUpperInvariant() + "0123456789?!₫")
            {
                Assert.True(face.advance(c) > 0, $"no {c}");
                var glyph = face.rasterise(c)!;
                Assert.Contains(glyph.coverage, ink => ink > 128);
                // Both bounds grow with the zoom: at zoom 2 a glyph may begin at -6 and has to end
                // by 28.
                Assert.True(glyph.top >= -3 * zoom && glyph.top + glyph.height <= 14 * zoom, $"{c} reaches from {glyph.top} to {glyph.top + glyph.height} at zoom {zoom}");
            }
        }
    }
}
