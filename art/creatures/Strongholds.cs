/*
 * Paints a fortified gate, a wheeled tower with a gun, a chest and a burner, from back to front,
 * so the order of calls decides what covers what. The gate works in canvas coordinates from the
 * upper left corner. Chest and burner open a frame at the middle of their lower edge, and the
 * siege tower expects the origin to be at its foot already. The tower is the one that takes a
 * cell, from which its banner, gunner and gun get their positions, so they keep step with the
 * wheels. Nothing is remembered between calls.
 */
using Vardeen.Art.Core;
using Vardeen.Art.World;

namespace Vardeen.Art.Creatures;

/// <summary>Things that stand still and are fought over. They are drawn from the upper left corner of their cell.</summary>
public static class Strongholds
{
    private static void layer(Canvas canvas, Action<Canvas> draw) => canvas.layer(draw, Palette.PLUM);

    /// <summary>
    /// Fills the shape with coursed masonry lit from the left: x below light gets tone 4, below
    /// dark 3, the rest 2, so light should be less than dark. The grown fill underneath leaves an
    /// outline one unit wide.
    /// </summary>
    private static void stones(Canvas canvas, Shape shape, double light, double dark)
    {
        canvas.fill(shape.grow(1), Palette.limestone[0]);
        canvas.paint(shape, (x, y) =>
        {
            // Blocks are 20 by 10, and odd rows shift by 10 so that joints do not line up. At (25,
            // 13) the row is 1, the column 35 / 20 = 1 and the place in the block (15, 3). The
            // integer arithmetic counts on coordinates that are not negative.
            int row = y / 10, column = (x + row % 2 * 10) / 20, inX = (x + row % 2 * 10) % 20, inY = y % 10;
            var tone = x < light ? 4 : x < dark ? 3 : 2;
            // Joints win over lit edges, and those over the block's own shade. Noise is asked by
            // column and row, not by pixel, so a block has one shade throughout. The index runs
            // from 1 to 5, which the ramp must hold.
            return Palette.limestone[inY == 9 || inX == 19 ? 1 : inY == 0 || inX == 0 ? tone + 1 : Noise.at(431, column, row) < 0.3 ? tone - 1 : tone];
        });
    }

    private static void battlements(Canvas canvas, int left, int top, int width, int count)
    {
        // Integer division drops the remainder, which stays bare at the right end. A tower's 42
        // over 3 gives a pitch of 14: a merlon 10 wide, a face of 8 and a gap of 4. The pitch must
        // be more than 6 for a face to show, and count must not be 0.
        var pitch = width / count;
        for (var i = 0; i < count; i++)
        {
            canvas.rect(left + i * pitch, top, pitch - 4, 14, Palette.limestone[0]);
            // The face runs down to the merlon's lower end without an outline there, so it merges
            // with the wall it overlaps.
            canvas.rect(left + i * pitch + 1, top + 1, pitch - 6, 13, Palette.limestone[i < count / 2 ? 4 : 3]);
            canvas.rect(left + i * pitch + 1, top + 1, pitch - 6, 2, Palette.limestone[5]);
        }
    }

    /// <summary>
    /// The sign of wave swaps crests and troughs of the cloth. The gate passes -1 and 1, so its two
    /// flags do not flutter alike, though both fly to the right.
    /// </summary>
    private static void pennant(Canvas canvas, int x, int y, int high, Ramp cloth, double wave = 1)
    {
        Joinery.post(canvas, x - 1, y, high, Palette.bamboo, 3);
        layer(canvas, flag =>
        {
            flag.body(Shape.blob(x + 3, y + 1, x + 12, y + 1 + wave, x + 22, y + 3 - wave, x + 17, y + 8, x + 23, y + 14 - wave, x + 12, y + 14 + wave, x + 3, y + 14), cloth, 5, 0.2);
            flag.fill(Shape.circle(x + 11, y + 7.5, 3), Palette.fire[4]);
        });
    }

    /// <summary>A dragon gate in a wall, shut with iron-bound doors.</summary>
    public static void gate(Canvas canvas)
    {
        // Widths follow the canvas, but upper heights are fixed numbers, so a taller canvas
        // lengthens the walls and doors at the bottom. The arch needs ground below 122, that is a
        // height above 131.
        int x = canvas.width / 2, ground = canvas.height - 9;
        canvas.fill(Shape.ellipse(x, ground + 2, x - 4, 6), Palette.PLUM, 0.3);
        stones(canvas, Shape.polygon(16, 84, x * 2 - 16, 84, x * 2 - 10, ground, 10, ground), x * 0.7, x * 1.5);
        battlements(canvas, 12, 72, x * 2 - 24, 10);
        foreach (var side in new[] { -1, 1 })
        {
            // Puts the tower centres 28 in from either edge: at 28 on the left and 2x - 28 on the
            // right.
            var tower = x + side * (x - 28);
            stones(canvas, Shape.polygon(tower - 18, 62, tower + 18, 62, tower + 21, ground, tower - 21, ground), tower - 6, tower + 8);
            battlements(canvas, tower - 21, 52, 42, 3);
            Joinery.window(canvas, tower - 6, 84, 12, 14);
            pennant(canvas, tower, 14, 38, Palette.red, side);
        }

        var arch = Shape.circle(x, 122, 34).and(Shape.box(x - 34, 122, 68, ground - 122));
        canvas.fill(arch.grow(7), Palette.limestone[0]);
        canvas.fill(arch.grow(6), Palette.limestone[4]);
        // Moving the inner cut by (1, 1) makes the highlight thicker at the upper left and thinner
        // at the lower right, as if lit from there.
        canvas.fill(arch.grow(6).minus(arch.grow(4).move(1, 1)), Palette.limestone[5]);
        canvas.fill(arch.grow(1), Palette.timber[0]);
        canvas.paint(arch, (px, py) =>
        {
            // Measuring from the middle mirrors the boards on the two leaves. A seam falls 11 from
            // the centre with a lit edge at 12, and the two pixels at x - 1 and x form the dark
            // slit between the doors.
            var at = Math.Abs(px - x) % 11;
            return px == x || px == x - 1 ? Palette.timber[0] : Palette.deck[at == 0 ? 1 : at == 1 ? 4 : px < x ? 3 : 2];
        });
        foreach (var y in new[] { 120, 152 })
        {
            // Clipped to the arch, since at this width the band's corners could stick out past the
            // curve.
            var band = Shape.box(x - 34, y, 68, 7).within(arch);
            canvas.fill(band.grow(1).within(arch), Palette.stone[0]);
            canvas.fill(band, Palette.stone[2]);
            for (var i = 0; i < 7; i++)
            {
                canvas.fill(Shape.circle(x - 29 + i * 9.6, y + 3.5, 2), Palette.stone[4]);
            }
        }

        foreach (var side in new[] { -1, 1 })
        {
            layer(canvas, knob => knob.body(Shape.circle(x + side * 10, 141, 5).and(Shape.ring(x + side * 10, 148, 4.5, 2)), Coats.gold, 3, 0.3));
        }

        Joinery.post(canvas, x - 44, 50, 26, Palette.red, 7);
        Joinery.post(canvas, x + 37, 50, 26, Palette.red, 7);
        canvas.rect(x - 36, 52, 72, 22, Palette.timber[0]);
        canvas.rect(x - 35, 53, 70, 20, Palette.red[1]);
        canvas.fill(Shape.star(x, 64, 9, 5, 8), Palette.bamboo[3]);
        Roofs.hip(canvas, x, 20, 38, 54, 62, Palette.roof, 13);
        layer(canvas, pearl => pearl.body(Shape.star(x, 14, 13, 8, 10), Coats.gold, 5, 0));
        layer(canvas, pearl => pearl.body(Shape.circle(x, 14, 6.5), Palette.red, 6, 0.5));
    }

    /// <summary>
    /// A wheeled tower with a cannon: four cells of rolling, in which it lurches over its wheels, and two in which it
    /// stands. The gun is drawn in to be loaded and run out to fire, so that the shot ends a blow that began with them.
    /// </summary>
    public static void siegeTower(Canvas canvas, int cell)
    {
        var rolls = cell < 4;
        // These tables hold six entries, so cell must be 0 to 5. Run is how far the gun is drawn
        // in: 0 in cell 4, fully out, and 19 in cell 5.
        double tilt = new[] { -2.2, 0.4, 2.4, -0.4, 0, 1.4 }[cell], jolt = new[] { 0, -2, 0, -3, 0, 0 }[cell], run = new[] { 12, 9, 12, 15, 0, 19 }[cell];
        canvas.fill(Shape.ellipse(0, -2, 45, 6), Palette.PLUM, 0.3);
        // Tilt and jolt apply inside this frame. Dust and wheels come after it, so they stay level
        // on the ground while the tower lurches above.
        canvas.part(0, jolt, tilt, 1, () =>
        {
            // Rolling cells advance the wave by 90 degrees, and four of them make 360, which
            // closes the loop. The standing cells 4 and 5 give 720 and 900, half a wave apart.
            banner(canvas, rolls ? cell * 90 : cell * 180);
            // Drawn before walls and crown, so that these hide whatever of him is below the
            // parapet.
            gunner(canvas, cell);
            layer(canvas, walls);
            foreach ((var x, var y) in new[] { (-9.0, -84.0), (12, -84), (14, -56) })
            {
                canvas.fill(Shape.box(x - 5.5, y - 7, 11, 13, 4), Palette.timber[0]);
                // In odd cells the light starts 1 higher and is 1 taller, so it flickers at the
                // top while its foot stays on the sill.
                canvas.fill(Shape.box(x - 3.5, y - 2 - cell % 2, 7, 8 + cell % 2, 2.5), Palette.fire[2]);
                canvas.fill(Shape.box(x - 2, y + 1 - cell % 2, 4, 5 + cell % 2, 1.5), Palette.fire[4]);
            }

            cannon(canvas, run);
            layer(canvas, crown =>
            {
                for (var i = 0; i < 4; i++)
                {
                    var left = -32 + i * 17.3;
                    crown.body(Shape.polygon(left, -97, left, -109, left + 6, -115, left + 12, -109, left + 12, -97), Palette.deck, 4, 0.4);
                }

                crown.body(Shape.box(-34, -103, 68, 6, 1), Palette.red, 3, 0.2);
            });
        });
        if (rolls)
        {
            for (var i = 0; i < 3; i++)
            {
                // Three puffs share one cycle of 3. A cell adds 0.75, so four cells bring the ages
                // back to 0, 1 and 2. The highest age reached is 2.75, where the radius is still
                // about 1.8; a longer cycle could push it below 0.
                var age = (i + cell * 0.75) % 3;
                canvas.fill(Shape.circle(36 + age * 7, -4 - age * 2.4, 5.4 - age * 1.3), Palette.trail[4], 0.9 - age * 0.22);
            }
        }

        foreach (var x in new[] { -23.0, 23 })
        {
            // Four cells of 22.5 degrees make a quarter turn, which lays the crossed spokes and
            // four studs onto themselves, so the rolling loop has no jump. Changing the number of
            // spokes or cells breaks that.
            canvas.part(x, -15, rolls ? cell * -22.5 : 0, 1, () => layer(canvas, wheel =>
            {
                wheel.body(Shape.ring(0, 0, 12.2, 4.6), Palette.deck, 3, 0.1);
                wheel.fill(Shape.circle(0, 0, 9.9), Palette.timber[0]);
                wheel.fill(Shape.stroke(3.6, 3.6, -11, 0, 11, 0).and(Shape.stroke(3.6, 3.6, 0, -11, 0, 11)), Palette.deck[4]);
                for (var i = 0; i < 4; i++)
                {
                    wheel.fill(Shape.circle(0, -12.2, 1.5).turn(45 + i * 90, 0, 0), Palette.stone[4]);
                }

                wheel.body(Shape.circle(0, 0, 4.4), Coats.gold, 3, 0.4);
            }));
        }
    }

    private static void banner(Canvas canvas, double phase)
    {
        layer(canvas, pole => pole.fill(Shape.stroke(3, 2.4, 10, -100, 10, -139), Palette.bamboo[2]));
        layer(canvas, flag =>
        {
            // The factor x / 26 is 0 at the pole and 1 at the flag's outer end, so the cloth stays
            // fastened and swings by up to 3 at the tip. Phase is in degrees and is turned into
            // radians here.
            double wave(double x) => 3 * Math.Sin((x * 13 - phase) * Math.PI / 180) * (x / 26);
            flag.body(Shape.polygon(11, -139, 18, -139 + wave(8), 26, -139 + wave(16), 37, -138 + wave(26), 31, -130 + wave(21), 38, -122 + wave(26),
                26, -123 + wave(16), 18, -123 + wave(8), 11, -123), Palette.red, 4, 0.2);
            flag.fill(Shape.star(20, -131 + wave(10), 5, 2.2, 5), Palette.fire[4]);
        });
    }

    /// <summary>He looks out over the crown, ducks to load, and lifts his torch when the gun is out.</summary>
    private static void gunner(Canvas canvas, int cell)
    {
        // He bobs by 1 in odd rolling cells and sinks by 5 in cell 5. In cell 4 he stands at full
        // height, when the torch is drawn.
        double y = cell == 5 ? 5 : cell % 2;
        canvas.part(-16.5, -116 + y, 0, 1, () =>
        {
            if (cell == 4)
            {
                layer(canvas, arm => arm.body(Shape.curve(5, 4, 0, 3, -9, 1, -12, -7), Coats.blue, 2, 0.2));
                canvas.fill(Shape.stroke(2.2, 2.2, -12, -6, -14, -15), Palette.timber[3]);
                canvas.fill(Shape.blob(-18, -16, -15, -26, -10, -16, -14, -12), Palette.fire[2]);
                canvas.fill(Shape.blob(-16, -16, -14.5, -21, -12, -16, -14, -13), Palette.fire[4]);
            }

            layer(canvas, face =>
            {
                face.body(Shape.circle(0, 0, 6.5), Palette.skin, 4, 0.4);
                face.fill(Shape.box(-4.5, -1, 2, 3).and(Shape.box(0.5, -1, 2, 3)), Palette.timber[0]);
            });
            layer(canvas, hat => hat.body(Shape.polygon(-12, -2, 0, -13, 12, -2, 6, -1, -6, -1), Palette.straw, 5, 0.8));
        });
    }

    private static void walls(Canvas tower)
    {
        tower.paint(Shape.polygon(-26, -100, 28, -100, 35, -27, -35, -27), (px, py) =>
        {
            // Boards are 9 high and cut into lengths of 23. Noise picks one value for a length,
            // and those under 0.125 become 0 and are darker. Seam and lit edge are tested first,
            // so they run on through such boards.
            int at = py % 9, knot = (int)(Noise.at(433, px / 23, py / 9) * 8);
            return Palette.deck[at == 8 ? 0 : at == 0 ? 4 : knot == 0 ? 1 : px < tower.width * 0.55 ? 3 : 2];
        });
        foreach (var y in new[] { -98.0, -70 })
        {
            // Widens the beams with the tapering wall: half is about 28.2 at the upper beam and
            // 30.7 at the lower.
            var half = 28 + (y + 100) * 0.09;
            tower.body(Shape.box(-half - 1, y - 3, half * 2 + 2, 7, 1), Palette.timber, 3, 0.6);
        }

        foreach (var side in new[] { -1, 1 })
        {
            tower.body(Shape.stroke(7, 7, side * 25 + 1, -98, side * 32, -28), Palette.timber, 3, side < 0 ? 0.8 : 0.2);
        }

        // Painted last of the timbers, to cover the lower ends of the wall and corner posts.
        tower.body(Shape.box(-39, -32, 78, 9, 2), Palette.timber, 4, 0.8);
        foreach (var x in new[] { -33.0, -11, 11, 33 })
        {
            tower.fill(Shape.circle(x, -27.5, 1.8), Palette.stone[4]);
        }
    }

    /// <summary>A bronze gun in its port, drawn in so far.</summary>
    private static void cannon(Canvas canvas, double run)
    {
        canvas.fill(Shape.box(-33, -62, 28, 26, 4), Palette.timber[0]);
        layer(canvas, barrel =>
        {
            // The breech stays at -10 and the muzzle moves, so the barrel shortens as if sliding
            // into the port: from 36 long at run 0 to 17 at run 19.
            barrel.body(Shape.stroke(17, 13, -10, -47, -46 + run, -51), Coats.gold, 7, -0.3);
            foreach (var x in new[] { -19.0, -34 })
            {
                // The hoops move 0.6 of the run, which keeps them behind the muzzle: at run 19 the
                // front one is near -22.6 and the muzzle at -27.
                barrel.body(Shape.stroke(4, 4, x + run * 0.6, -57, x + run * 0.6 + 1, -40), Coats.gold, 2, 0.5);
            }
        });
        layer(canvas, mouth =>
        {
            mouth.body(Shape.ellipse(-50 + run, -51.5, 5.5, 10), Coats.gold, 3, 0.5);
            mouth.fill(Shape.ellipse(-51.5 + run, -51.5, 3, 6.5), Palette.PLUM);
        });
        // Comes last, so that the shutter covers the end of the barrel inside the port.
        layer(canvas, shutter => shutter.body(Shape.box(-9, -64, 8, 30, 2), Palette.red, 3, 0.2));
    }

    /// <summary>A chest of spoils.</summary>
    public static void box(Canvas canvas)
    {
        double x = canvas.width / 2.0, y = canvas.height - 5;
        canvas.fill(Shape.ellipse(x, y - 1, 27, 5), Palette.PLUM, 0.3);
        canvas.part(x, y, 0, 1, () =>
        {
            layer(canvas, chest =>
            {
                chest.body(Shape.box(-24, -25, 48, 24, 2.5), Palette.red, 8, -0.1);
                foreach (var i in new[] { -20, 12 })
                {
                    chest.body(Shape.box(i, -25, 8, 24, 1), Coats.gold, 3, 0.1);
                }

                chest.body(Shape.box(-24, -5, 48, 4, 1), Coats.gold, 2, 0);
            });
            layer(canvas, lid =>
            {
                var dome = Shape.blob(-25, -24, -25, -34, -19, -42, 0, -45, 19, -42, 25, -34, 25, -24);
                lid.body(dome, Palette.red, 11, 0.2);
                foreach (var i in new[] { -20, 12 })
                {
                    // Uses the same x as the straps on the chest, so they line up across the lid.
                    // The box starts above the dome, and clipping gives it the rounded top.
                    lid.body(Shape.box(i, -46, 8, 23).within(dome), Coats.gold, 4, 0.3);
                }

                lid.body(Shape.box(-25, -28, 50, 5, 1), Coats.gold, 2, 0.3);
            });
            // Drawn after chest and lid because the plate spans the seam between them.
            layer(canvas, catchPlate =>
            {
                catchPlate.body(Shape.blob(-7, -33, 7, -33, 7, -20, 0, -15, -7, -20), Coats.gold, 5, 0.5);
                catchPlate.fill(Shape.circle(0, -26, 2.4).and(Shape.polygon(-1.2, -26, 1.2, -26, 2, -19.5, -2, -19.5)), Palette.PLUM);
            });
            canvas.fill(Shape.star(-14, -39, 5, 1.2, 4).and(Shape.star(17, -12, 3.6, 1, 4)), Palette.WHITE);
        });
    }

    /// <summary>A bronze burner, whose smoke and fire are effects.</summary>
    public static void censer(Canvas canvas)
    {
        double x = canvas.width / 2.0, y = canvas.height - 5;
        canvas.fill(Shape.ellipse(x, y - 1, 23, 5), Palette.PLUM, 0.3);
        canvas.part(x, y, 0, 1, () =>
        {
            // The sticks start at -30, behind the rim that is painted later, and spread by 1.4
            // toward their tips, from 4 to 5.6.
            foreach (var i in new[] { -4, 0, 4 })
            {
                canvas.fill(Shape.stroke(1.8, 1.8, i, -30, i * 1.4, -43), Palette.red[2]);
                canvas.fill(Shape.circle(i * 1.4, -44, 1.6), Palette.fire[4]);
            }

            // The middle leg comes first and darkest, which sets it behind the other two. The bowl
            // then covers the upper ends of the legs and the inner halves of the handles.
            foreach (var i in new[] { 0, -13, 13 })
            {
                layer(canvas, leg => leg.body(Shape.curve(7, 4.5, i * 0.9, -12, i * 1.2, -6, i * 1.1, -2), Coats.gold, 3, i == 0 ? -0.8 : -0.2));
            }

            foreach (var side in new[] { -1, 1 })
            {
                layer(canvas, handle => handle.body(Shape.ring(side * 19, -26, 5, 3), Coats.gold, 2, -0.1));
            }

            layer(canvas, bowl =>
            {
                var belly = Shape.blob(-18, -30, 18, -30, 21, -20, 13, -9, -13, -9, -21, -20);
                bowl.body(belly, Coats.gold, 12, -0.5);
                bowl.body(Shape.ring(0, -20, 5.5, 2.4), Coats.gold, 2, 0.8);
            });
            layer(canvas, rim => rim.body(Shape.box(-20, -33, 40, 5, 2), Coats.gold, 3, 0.3));
        });
    }
}
