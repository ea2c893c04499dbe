/*
 * Keeps texture pages and draws quads from them in the order given. createPage hands out a page
 * number, uploadPage fills a rectangle of that page, and draw copies the corners of the quads into
 * one vertex buffer, then makes one call for each run of quads on the same page. The effect and
 * the buffers are made by the first draw that has quads, not at construction.
 */
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Vardeen.Desktop;

/// <summary>Draws a frame's quads from one vertex buffer.</summary>
public sealed class DesktopScreen(IGraphicsDeviceManager manager) : IScreen
{
    /// <summary>As many as 16-bit indices reach.</summary>
    private const int QuadsPerCall = 16384;

    /// <summary>
    /// Offsets in bytes, which have to match the fields of Corner: position at 0, texture
    /// coordinates at 8, colour at 16.
    /// </summary>
    private static readonly VertexDeclaration cornerLayout = new(
        new VertexElement(0, VertexElementFormat.Vector2, VertexElementUsage.Position, 0),
        new VertexElement(8, VertexElementFormat.Vector2, VertexElementUsage.TextureCoordinate, 0),
        new VertexElement(16, VertexElementFormat.Color, VertexElementUsage.Color, 0));

    private readonly GraphicsDeviceManager graphics = (GraphicsDeviceManager)manager;
    /// <summary>
    /// A page's number is its index here. A released page leaves null behind, so the other numbers
    /// stay valid and none is given out twice.
    /// </summary>
    private readonly List<Texture2D?> pages = [];
    private SpriteEffect? effect;
    private IndexBuffer? indices;
    private DynamicVertexBuffer? vertices;
    private Corner[] corners = [];

    public int width => graphics.PreferredBackBufferWidth;
    public int height => graphics.PreferredBackBufferHeight;

    private GraphicsDevice device => graphics.GraphicsDevice;

    public void setWindowSize(int width, int height)
    {
        if ((width, height) != (this.width, this.height))
        {
            graphics.PreferredBackBufferWidth = width;
            graphics.PreferredBackBufferHeight = height;
            graphics.ApplyChanges();
        }
    }

    public int createPage(int width, int height)
    {
        pages.Add(new Texture2D(device, width, height, false, SurfaceFormat.Color));
        return pages.Count - 1;
    }

    public void uploadPage(int page, int x, int y, int width, int height, ReadOnlySpan<byte> rgba)
    {
        if (width > 0 && height > 0)
        {
            // The count is in bytes, four to a pixel, so rgba must hold at least that many.
            pages[page]!.SetData(0, new Rectangle(x, y, width, height), rgba.ToArray(), 0, width * height * 4);
        }
    }

    public void releasePage(int page)
    {
        pages[page]?.Dispose();
        pages[page] = null;
    }

    public void draw(ReadOnlySpan<Quad> quads)
    {
        if (quads.IsEmpty)
        {
            return;
        }

        prepare(quads.Length);
        for (int i = 0, n = 0; i < quads.Length; i++)
        {
            ref readonly var quad = ref quads[i];
            corners[n++] = quad.a;
            corners[n++] = quad.b;
            corners[n++] = quad.c;
            corners[n++] = quad.d;
        }

        // Discard lets the driver hand out fresh memory instead of waiting until the graphics card
        // has finished with the old contents.
        vertices!.SetData(corners, 0, quads.Length * 4, SetDataOptions.Discard);
        device.SetVertexBuffer(vertices);
        device.Indices = indices;
        device.BlendState = BlendState.NonPremultiplied;
        device.DepthStencilState = DepthStencilState.None;
        device.RasterizerState = RasterizerState.CullNone;
        // Applying sets the projection from the current viewport, so corners are given in pixels
        // from the top left.
        effect!.CurrentTechnique.Passes[0].Apply();
        device.SamplerStates[0] = SamplerState.PointClamp;
        for (int start = 0, end; start < quads.Length; start = end)
        {
            var page = quads[start].page;
            end = start + 1;
            // Quads aren't sorted by page, as later ones cover earlier ones: pages 0, 0, 1, 0 make
            // three calls.
            while (end < quads.Length && end - start < QuadsPerCall && quads[end].page == page)
            {
                end++;
            }

            device.Textures[0] = pages[page];
            // start * 4 is added to each index, so each call can use the index buffer from its
            // beginning, however many quads came before.
            device.DrawIndexedPrimitives(PrimitiveType.TriangleList, start * 4, 0, (end - start) * 2);
        }
    }

    private void prepare(int quadCount)
    {
        if (effect == null)
        {
            effect = new SpriteEffect(device);
            indices = new IndexBuffer(device, IndexElementSize.SixteenBits, QuadsPerCall * 6, BufferUsage.WriteOnly);
            // Quad 1 gets 4, 5, 6, 4, 6, 7, the triangles a, b, c and a, c, d. The last index is
            // 16383 * 4 + 3 = 65535, the largest in 16 bits.
            indices.SetData(Enumerable.Range(0, QuadsPerCall).SelectMany(quad => new[] { 0, 1, 2, 0, 2, 3 }.Select(i => (ushort)(quad * 4 + i))).ToArray());
        }

        if (corners.Length < quadCount * 4)
        {
            // Room grows to a power of two and doesn't shrink: 20000 quads make room for 32768.
            // The array and the vertex buffer are replaced together to stay equally long.
            var capacity = Math.Max(QuadsPerCall, (int)System.Numerics.BitOperations.RoundUpToPowerOf2((uint)quadCount));
            corners = new Corner[capacity * 4];
            vertices?.Dispose();
            vertices = new DynamicVertexBuffer(device, cornerLayout, corners.Length, BufferUsage.WriteOnly);
        }
    }
}
